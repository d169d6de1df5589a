export interface PermissionsIOS {
  request(kind: string): Promise<string>;
}
