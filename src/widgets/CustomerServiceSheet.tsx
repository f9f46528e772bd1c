import { useEffect, useState } from 'react';
import { AppApi } from '../server/api/AppApi';
import { Utils } from '../utils/Utils';
import { HtmlView } from './HtmlView';

interface Props {
  /** Names the notice in the server's list. */
  tipKey: string;
  /** Size, colour and line height. */
  className: string;
}

/** A notice of the server, such as what to know before a purchase. Without one it takes no room. */
export function CustomerServiceSheet({ tipKey, className }: Props) {
  const [content, setContent] = useState<string | null>();

  useEffect(() => {
    if (content !== undefined) return;
    let current = true;
    void Utils.tryOrNullf(() => AppApi.getAppList('app_res_tips')).then(tips => {
      if (current) setContent(tips?.find(tip => tip.button === tipKey)?.content ?? null);
    });
    return () => void (current = false);
  }, [content, tipKey]);

  if (!content) return null;
  if (content.includes('<')) return <HtmlView html={content} className={`text-justify ${className}`} />;
  return <p className={`whitespace-pre-line ${className}`}>{content}</p>;
}
