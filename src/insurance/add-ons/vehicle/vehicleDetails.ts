export interface VehicleDetails {
  /** New vehicles have no plate yet. */
  plateRegion?: string;
  plateNumber?: string;
  engineNumber?: string;
  vehicleIdentificationNumber?: string;
}
