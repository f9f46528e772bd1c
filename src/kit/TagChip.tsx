const looks: Readonly<Record<number, string>> = {
  // Gold, silver and bronze.
  1: 'bg-linear-to-r from-[#fddd74] to-[#fec230] text-white',
  2: 'bg-linear-to-r from-[#bae1e9] to-[#a4ccd3] text-white',
  3: 'bg-linear-to-r from-[#ebb25a] to-[#bb8026] text-white',
  // A league.
  5: 'border-[0.5px] border-[#ff6e1d] bg-[#ffefe5] text-[#ff6e1d]',
  // A title such as "足球分析师", without a box.
  6: 'text-brand',
};

const common = 'border-[0.5px] border-brand bg-[#fff2f2] text-brand';

interface Props {
  text: string | null | undefined;
  /** A number of the server's; most are of the common kind 4. */
  kind: number;
  fontSize?: number;
}

/** A small label on people, plans and leagues. */
export const TagChip = ({ text, kind, fontSize = 10 }: Props) =>
  text && (
    <span className={`inline-block rounded-4 rounded-tl-none px-6 py-1 ${looks[kind] ?? common}`} style={{ fontSize }}>
      <span className="line-clamp-2 text-center leading-[1.2]">{text}</span>
    </span>
  );
