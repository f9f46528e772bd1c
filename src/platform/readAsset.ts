/** Reads a text file that belongs to the app. */
export async function readAsset(name: string) {
  const answer = await fetch(`assets/file/${name}`, { signal: AbortSignal.timeout(15_000) });
  if (!answer.ok) throw new Error(`No ${name}: ${answer.status}`);
  return answer.text();
}
