/** Opens the browser's own file dialog; an empty list when the customer closes it. */
export function chooseFiles(wanted: { accept: string; multiple?: boolean; capture?: 'user' | 'environment' }) {
  return new Promise<File[]>((resolve) => {
    const input = document.createElement('input');
    input.type = 'file';
    input.accept = wanted.accept;
    input.multiple = wanted.multiple ?? false;
    if (wanted.capture) input.setAttribute('capture', wanted.capture);
    const done = () => {
      input.remove();
      resolve([...(input.files ?? [])]);
    };
    input.addEventListener('change', done);
    input.addEventListener('cancel', done);
    // Some browsers fire no events for an input that is not in the document.
    input.hidden = true;
    document.body.append(input);
    input.click();
  });
}
