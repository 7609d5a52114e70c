/** On a phone there is no mouse to follow. */
export function letMouseDragShelves() {}
