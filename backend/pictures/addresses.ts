import type { Poster } from './poster.ts';
import type { Sign } from './sign.ts';

export const signAddress = (name: Sign) => `/pictures/sign/${name}.svg`;
/** The same with the room around it that pages leave which show it as large as their head. */
export const roomySignAddress = (name: Sign) => `/pictures/roomySign/${name}.svg`;
export const posterAddress = (name: Poster) => `/pictures/poster/${name}.svg`;
