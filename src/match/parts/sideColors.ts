/** The colours of both sides, and lighter ones for ratings. */
export const sideColors = {
  home: { main: '#f53f3f', rating: '#ec8c81' },
  guest: { main: '#2766d6', rating: '#81a8ec' },
};
