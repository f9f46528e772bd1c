import { observer } from 'mobx-react-lite';
import { HtmlView } from '../kit/HtmlView';
import { useResources } from './useResources';

interface Props {
  /** Names the notice in the server's list. */
  tipKey: string;
  /** Size, colour and line height. */
  className: string;
}

/** A notice of the server, such as what to know before a purchase. Without one it takes no room. */
export const CustomerServiceSheet = observer(({ tipKey, className }: Props) => {
  const content = useResources('app_res_tips', tipKey)[0]?.content;
  if (!content) return null;
  if (content.includes('<')) return <HtmlView html={content} className={`text-justify ${className}`} />;
  return <p className={`whitespace-pre-line ${className}`}>{content}</p>;
});
