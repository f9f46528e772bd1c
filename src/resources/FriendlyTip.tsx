import { CustomerServiceSheet } from './CustomerServiceSheet';

/** Ends what experts have written with a word of the server. */
export const FriendlyTip = ({ tipKey }: { tipKey: string }) => (
  <section className="px-16 pt-16">
    <h3 className="text-12 text-sub">友情提示</h3>
    <CustomerServiceSheet tipKey={tipKey} className="text-12 text-faint leading-[1.2]" />
  </section>
);
