/** A tag with its attributes, or a Chinese character. */
const tagOrSign = /<(?:"[^"]*"|'[^']*'|[^'">])*>|[\u4e00-\u9fa5]/g;

/** Lets a justified text, plain or HTML, break and stretch after any Chinese character: a hair space follows each. */
export const breakable = (text: string) => text.replace(tagOrSign, part => (part[0] === '<' ? part : `${part}\u200a`));
