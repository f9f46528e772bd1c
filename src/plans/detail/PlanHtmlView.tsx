import { HtmlView } from '../../kit/HtmlView';
import { breakable } from '../breakable';

const spacer = '<div style="height: 20px"></div>';

/** Sets the paragraphs and pictures of a plan apart. */
const spaced = (html: string) =>
  html
    .replaceAll('<p>&nbsp;</p>', spacer)
    .replace(/<\/p>[.\n](?=<p>)/g, `</p>${spacer}`)
    .replace(/\/>(?=<p>|<img)/g, `/>${spacer}`);

/** What an expert has written. */
export const PlanHtmlView = ({ html }: { html: string | null }) =>
  html?.trim() && (
    <HtmlView
      html={breakable(spaced(html))}
      links={false}
      className="text-justify text-17 text-[#444444] leading-[1.4] tracking-[-0.5px] [&_.teamInfo]:mb-4 [&_.teamInfo]:font-medium"
    />
  );
