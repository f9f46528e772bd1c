/** Leaves a picture that could not be loaded blank until it comes: the browser would draw a torn one. */
export function hideLostPictures() {
  const mark = ({ target, type }: Event) => {
    if (!(target instanceof HTMLImageElement)) return;
    if (type === 'load') return void target.removeAttribute('data-lost');
    const losses = Number(target.dataset.lost ?? 0) + 1;
    target.dataset.lost = String(losses);
    // A bad line loses single ones, and no new connection ever tells to fetch them.
    if (losses < 8) setTimeout(() => target.isConnected && reload(target), 1000 * 2 ** losses);
  };
  for (const type of ['load', 'error']) document.addEventListener(type, mark, true);
}

function reload(picture: HTMLImageElement) {
  if (picture.complete && !picture.naturalWidth) picture.setAttribute('src', picture.src);
}

/** Fetches the pictures on screen that could not be loaded. */
export function reloadPictures() {
  for (const picture of document.images) reload(picture);
  // A shape that a tint fills doesn't tell whether it is there, and is only asked for when its style changes.
  const shapes = Array.from(document.querySelectorAll<HTMLElement>('[style*=mask]'), ({ style }) => ({
    style,
    mask: style.webkitMask,
  }));
  for (const { style } of shapes) style.webkitMask = 'none';
  document.body.getBoundingClientRect();
  for (const { style, mask } of shapes) style.webkitMask = mask;
}
