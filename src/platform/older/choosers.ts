/**
 * Before Chromium 113 a chooser of files doesn't tell that the user wants none: whoever touches the screen again has left it
 * without one.
 */
addEventListener(
  'click',
  ({ target }) => {
    if (!(target instanceof HTMLInputElement) || target.type !== 'file') return;
    const cancel = () => target.files?.length || target.dispatchEvent(new Event('cancel'));
    addEventListener('pointerdown', cancel, { capture: true, once: true });
  },
  true,
);

export {};
