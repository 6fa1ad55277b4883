import { contents } from '../files/contents';
import type { SendFile } from './types';

// `fetch` cannot tell how far an upload is.
export const sendFile: SendFile = async (address, { url, headers, signal, onProgress }) => {
  const content = await contents.read(address);
  if (!content) throw new Error('There is no file to send');
  return new Promise((resolve, reject) => {
    const request = new XMLHttpRequest();
    request.open('PUT', url);
    for (const [name, value] of Object.entries(headers)) request.setRequestHeader(name, value);
    request.upload.onprogress = ({ loaded, total }) => onProgress({ done: loaded, total });
    request.onload = () => resolve({ status: request.status, body: request.responseText });
    request.onerror = () => reject(new Error('There was no answer'));
    request.onabort = request.onerror;
    signal.addEventListener('abort', () => request.abort());
    request.send(content);
  });
};
