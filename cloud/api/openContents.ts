import type { Area } from '../http/httpServer';
import { pathPattern } from '../http/pathPattern';
import { Refusal } from '../http/Refusal';
import { cmsPage } from './cmsPage';

const pattern = pathPattern('o/headless-delivery/v1.0/content-structures/:structure/structured-contents');

/** The content management system under its own address, where it asks for no session. */
export const serveOpenContents: Area = (request) => {
  const path = pattern.read(request.address);
  if (!path) throw new Refusal(404, { title: 'No such contents' });
  return { body: cmsPage({ ...request, path }) };
};
