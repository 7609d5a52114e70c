import { type APIResponse, useLoad, withLoader } from 'kad-engine';

export const useLoadUnderLoader = <Result>(name: string, load: () => Promise<APIResponse<Result>>, enabled = true) =>
  useLoad([name], () => withLoader(load), { enabled });
