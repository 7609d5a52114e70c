const nextTask = () => new Promise((resolve) => setTimeout(resolve));

/** Evaluates the first script in three tasks, or the browser could neither draw nor answer for as long as it takes. */
async function start() {
  await import(/* webpackMode: "eager" */ './AppRoot');
  await nextTask();
  await import(/* webpackMode: "eager" */ './engineConfig');
  await nextTask();
  await import(/* webpackMode: "eager" */ './root');
}

start();
