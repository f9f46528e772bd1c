/** The screen as the app sees it: on a wide window it still has the shape of a phone. */
export const display = {
  isLandscape() {
    const { clientWidth, clientHeight } = document.getElementById('app')!;
    return clientWidth > clientHeight;
  },
};
