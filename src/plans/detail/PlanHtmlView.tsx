import { HtmlText } from '../../kit/HtmlText';
import { partLines } from '../../kit/partLines';

/** What an expert has written. */
export const PlanHtmlView = ({ html }: { html: string | null }) =>
  html?.trim() && (
    <HtmlText
      html={partLines(html, 20)}
      links={false}
      className="text-17 text-[#444444] leading-[1.4] tracking-[-0.5px] [&_.teamInfo]:mb-4 [&_.teamInfo]:font-medium"
    />
  );
