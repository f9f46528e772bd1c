import type { AtRule, Declaration, Plugin, Rule } from 'postcss';

/** Says once more, in older words, what Tailwind writes and older browsers don't know. Others pass over it. */
export const olderStyles: Plugin = {
  postcssPlugin: 'older-styles',
  OnceExit(root, { parse }) {
    const read = (css: string) => parse(css, { from: root.source?.input.file });
    const inOlder = (feature: string, { parent }: Declaration, prop: string, value: string) =>
      (parent as Rule).append(read(`@supports not (${feature}) { ${prop}: ${value} }`));

    root.walkDecls(decl => {
      const { parent, prop, value } = decl;
      // They don't know a share of a scale either.
      if (prop.startsWith('--tw-scale')) decl.value = value.replace(/(\d+)%/g, (_, share) => String(share / 100));
      if (isApart(parent as Rule)) return;
      if (isMove(prop)) inOlder('translate: none', decl, 'transform', moved(prop, value));
      if (/^transition/.test(prop) && !value.includes('transform') && moves.test(value))
        inOlder('translate: none', decl, prop, value.replace(moves, 'transform'));
      if (value.startsWith('safe ')) inOlder('justify-content: safe center', decl, prop, value.slice(5));
      if (/\ddvh/.test(value)) inOlder('height: 1dvh', decl, prop, value.replaceAll('dvh', 'vh'));
    });

    let starts = 0;
    root.walkAtRules('starting-style', start => {
      start.walkRules(rule => {
        const name = `start-${starts++}`;
        // Nobody can ask for @starting-style itself, but for this, which came with it.
        start.before(
          read(`@supports not (transition-behavior: allow-discrete) {
            ${rule.selector} { animation: ${name} var(--tw-duration, 150ms) var(--tw-ease, ease) }
            @keyframes ${name} { from { ${plain(rule)} } }
          }`),
        );
      });
    });
  },
};

/** What tells where a motion begins is said anew as a whole, and keyframes hold nothing but values. */
const isApart = ({ selector, parent }: Rule) => !selector || /starting-style|keyframes/.test((parent as AtRule).name);

const moves = /\b(translate|scale|rotate)\b/;

const isMove = (property: string) => /^(translate|scale|rotate)$/.test(property);

/** `translate: 0 100%` is `transform: translate(0, 100%)`. */
const moved = (property: string, value: string) => `${property}(${value.split(/ (?![^(]*\))/)})`;

/** What a rule says, without variables of its own: in a keyframe they would come too late. */
function plain(rule: Rule) {
  const own = new Map<string, string>();
  const lines: string[] = [];
  rule.walkDecls(({ prop, value }) => {
    const known = value.replace(/var\((--[\w-]+)\)/g, (all, name) => own.get(name) ?? all);
    if (prop.startsWith('--')) own.set(prop, value);
    else lines.push(isMove(prop) ? `transform: ${moved(prop, known)}` : `${prop}: ${known}`);
  });
  return lines.join(';');
}
