/** Content may be anybody's: none of it may run in the page. */
import { isRecord } from './fields';

const isText = (value: unknown) => typeof value === 'string';

/** The class, the title and plain data of a marked text; no handlers, no styles, no markup. */
export function safeAttributes(data: unknown): Record<string, string> {
  const attributes: Record<string, string> = {};
  if (!isRecord(data)) return attributes;
  for (const [name, value] of Object.entries(data))
    if (isText(value) && (name === 'title' || /^data-[a-z][a-z0-9-]*$/.test(name)))
      attributes[name] = value as string;
  const className = data.className ?? data.class;
  return isText(className) ? { ...attributes, className: className as string } : attributes;
}

/** A picture from the web or from the document itself; undefined for any other address. */
export function safePicture(address: string) {
  const isPicture = /^data:image\/(png|jpeg|gif|webp|svg\+xml)[;,]/i.test(address);
  return isPicture ? address : safeFile(address);
}

/** A file from the web; undefined for any other address. */
export const safeFile = (address: string) =>
  ['http:', 'https:'].includes(protocolOf(address)) ? address : undefined;

function protocolOf(address: string) {
  try {
    return new URL(address, window.location.href).protocol;
  } catch {
    return '';
  }
}
