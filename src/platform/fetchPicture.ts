import { secured } from './browser';
import { phone } from './phone';

/** Loads a picture as a file. It fails where the host of the picture is silent, or doesn't let others read it. */
export async function fetchPicture(address: string) {
  const reply = await fetch(await readable(secured(address)), { signal: AbortSignal.timeout(15_000) });
  const picture = await reply.blob();
  if (!reply.ok || !picture.type.startsWith('image/')) throw new Error(`No picture: ${reply.status} ${picture.type}`);
  return picture;
}

/** The hosts of others need not let a phone read their pictures. */
async function readable(address: string) {
  if (!phone || !/^https:/.test(address) || address.startsWith(`${location.origin}/`)) return address;
  const { type, base64 } = await phone.loadPicture({ url: address });
  return `data:${type};base64,${base64}`;
}
