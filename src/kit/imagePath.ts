/** Where a picture of the app's own lies. */
export const imagePath = (name: string) => `assets/image/${name}`;
