/** Loads a picture as a file. It fails where the host of the picture is silent, or doesn't let others read it. */
export async function fetchPicture(address: string) {
  const reply = await fetch(address, { signal: AbortSignal.timeout(15_000) });
  const picture = await reply.blob();
  if (!reply.ok || !picture.type.startsWith('image/')) throw new Error(`No picture: ${reply.status} ${picture.type}`);
  return picture;
}
