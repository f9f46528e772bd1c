import { HtmlText } from '../../kit/HtmlText';
import { fetchPurifier } from '../../kit/HtmlView';
import { partLines } from '../../kit/partLines';

// A text that came after the rest of its plan would push that down.
void fetchPurifier();

/** What an expert has written. */
export const PlanHtmlView = ({ html }: { html: string | null }) =>
  html?.trim() && (
    <HtmlText
      html={partLines(html, 20)}
      links={false}
      className="text-17 text-[#444444] leading-[1.4] tracking-[-0.5px] [&_.teamInfo]:mb-4 [&_.teamInfo]:font-medium"
    />
  );
