export interface Place {
  latitude: string;
  longitude: string;
  name: string;
}

export interface MapApp {
  name: string;
  /** Opens the place in it, through `openAddress`. */
  address: string;
}

export interface MapApps {
  /** The map applications at hand, the device's own first. */
  findMapApps(place: Place): Promise<MapApp[]>;
}
