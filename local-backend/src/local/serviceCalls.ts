const services =
  /^\/(gateway|bff|customer|content|maps-service|catalogue|pages|capacity|orders|payments|returns|vas|assistant|pharmacy|loyalty|ads)\//;

/** The rest is the built app, and what steers the services. */
export const isServiceCall = (address: string) => services.test(address);

export const pathOf = (address: string) => address.split('?')[0] ?? '';

/** Some addresses of the app carry a doubled slash or end in one: who looks for a path may write it either way. */
export const spellingsOf = (path: string) => [path, path.replace(/\/{2,}/g, '/').replace(/\/$/, '')];
