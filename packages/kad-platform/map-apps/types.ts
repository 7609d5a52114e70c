export interface MapPoint {
  latitude: number;
  longitude: number;
}

export interface MapApp {
  id: string;
  name: string;
  open(): Promise<unknown>;
}
