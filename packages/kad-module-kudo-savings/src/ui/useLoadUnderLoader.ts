import { type APIResponse, useLoad, usePageLoader } from 'kad-engine';

export function useLoadUnderLoader<Result>(name: string, load: () => Promise<APIResponse<Result>>, enabled = true) {
  const loading = useLoad([name], load, { enabled });
  usePageLoader(loading.isLoading || loading.isRefreshing);
  return loading;
}
