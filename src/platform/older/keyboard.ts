/** Safari lays the keyboard over the page, and moves the page up behind it. Here the app keeps to what is left, as elsewhere. */
function makeRoom() {
  const { documentElement, body, activeElement } = document;
  const field = activeElement?.closest('input, textarea');
  const covered = field ? documentElement.clientHeight - visualViewport!.height : 0;
  body.style.paddingBottom = `${Math.max(0, covered)}px`;
  if (!field) return;
  scrollTo(0, 0);
  // A sheet that is still on its way stands right above the keyboard anyway.
  if (field.closest('[data-phase=open]')) field.scrollIntoView({ block: 'nearest' });
}

// No Safari tells of the connection, and every Chromium on a phone does: that makes room itself.
if (!('connection' in navigator)) visualViewport!.addEventListener('resize', makeRoom);

export {};
