/**
 * Before Chromium 113 a chooser of files doesn't tell that the user wants none: whoever touches the screen again has left it
 * without one. Safari does tell, and may still be bringing the photo.
 */
function hearCancel({ target }: Event) {
  if (!(target instanceof HTMLInputElement) || target.type !== 'file') return;
  const cancel = () => target.files?.length || target.dispatchEvent(new Event('cancel'));
  addEventListener('pointerdown', cancel, { capture: true, once: true });
}

// Nothing else came with it, but `scrollend` one version later.
if (!('onscrollend' in window) && 'connection' in navigator) addEventListener('click', hearCancel, true);

export {};
