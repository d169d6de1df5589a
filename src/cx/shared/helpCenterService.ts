import type { RequestAnswer } from '@/platform/requests/BaseZNKService';
import { AppServiceBase } from '@/shared/services/AppServiceBase';

const UPLOAD_HEADERS = { 'content-type': 'multipart/form-data', Accept: '*/*' };

/** A file as a phone's form data takes it. */
export interface UploadedFile {
  uri: string;
  type: string;
  name: string;
}

class HelpCenterService extends AppServiceBase {
  getDomainName() {
    return 'cx';
  }

  /** Sends a form of these fields; what every request carries comes with it as the field "main-request". */
  async uploadFile<Body = unknown>(
    method: string,
    path: string,
    formFields: Record<string, string | UploadedFile> = {},
    body: object = {},
    headers: Record<string, string> = UPLOAD_HEADERS,
    extra?: object,
  ): Promise<RequestAnswer<Body>> {
    const request = this.constructConfig(method, path, body, headers, extra);
    const form = new FormData();
    // Phones take a record for a file, which the types of browsers don't know.
    for (const [name, value] of Object.entries(formFields)) form.append(name, value as string);
    form.append('main-request', JSON.stringify(request.data));
    return this._validateAndExecuteFetch({ ...request, data: form });
  }
}

/** The backend of help center, contact us, calls and chats. */
export const helpCenterService = new HelpCenterService('helpCenterService');
