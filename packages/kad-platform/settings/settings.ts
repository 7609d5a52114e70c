const environments = ['dev', 'qa', 'perf', 'prod'] as const;
export type Environment = (typeof environments)[number];

/** Every value that differs between builds. The bundler writes the variables in, so each is named in full. */
export function settingsFor(backend: string) {
  return {
    /** Without a name it is the customers' build: nothing is recorded and no tools show. */
    environment: environments.find((name) => name === process.env.EXPO_PUBLIC_ENVIRONMENT) ?? 'prod',
    bundleId: process.env.EXPO_PUBLIC_BUNDLE_ID || 'za.co.brindle.shopping',
    backend,
    services: {
      gateway: `${backend}/gateway`,
      bff: `${backend}/bff`,
      customer: `${backend}/customer`,
      content: `${backend}/content`,
      maps: `${backend}/maps-service`,
      catalogue: `${backend}/catalogue`,
      pages: `${backend}/pages`,
      capacity: `${backend}/capacity`,
      orders: `${backend}/orders`,
      payments: `${backend}/payments`,
      returns: `${backend}/returns`,
      valueAddedServices: `${backend}/vas`,
      assistant: `${backend}/assistant`,
      pharmacy: `${backend}/pharmacy`,
      loyalty: `${backend}/loyalty`,
      ads: `${backend}/ads`,
    },
  };
}
