/** The colours of both sides: in football, in basketball, in reports and on the pitch, and lighter ones for ratings. */
export const sideColors = {
  home: { main: '#f53f3f', deep: '#e0402d', rating: '#ec8c81' },
  guest: { main: '#2766d6', deep: '#2766d6', rating: '#81a8ec' },
};
