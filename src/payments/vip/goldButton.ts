/** The look of what leads to the membership. */
export const goldButton = 'bg-linear-to-r from-[#fbe7ba] to-[#f8d486] text-[#6a3313]';
