/** What tells the purchase pages apart for the eye: the words, the cards of the packages and the button. */
export const packageLooks = {
  red: {
    ink: 'text-brand',
    heading: '',
    button: 'bg-brand text-white',
    chosen: { card: 'border-brand bg-[#fff6f5]', strip: 'bg-[#ffdcd8]' },
    other: { card: 'border-[#fdd9d9] bg-white', strip: 'bg-[#fff4f4]' },
  },
  gold: {
    ink: 'text-[#6a3313]',
    heading: 'text-[#6a3313]',
    button: 'bg-[#f8d486] text-[#6a3313]',
    chosen: { card: 'border-transparent bg-[#fbe7ba]', strip: 'bg-[#f8d486]' },
    other: { card: 'border-[#e6e6e6] bg-white *:first:border-inherit *:first:border-b', strip: 'bg-[#fafafa]' },
  },
};

export type PackageLook = keyof typeof packageLooks;
