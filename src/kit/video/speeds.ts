import { decimal } from '../../core/text';

export const speeds = [0.5, 0.75, 1, 1.25, 1.5, 2, 3];

/** Such as "1.0X". */
export const writeSpeed = (speed: number) => `${decimal(speed)}X`;
