import { useContext } from 'react';
import { AssetImage } from '../AssetImage';
import { FoldContext } from '../list/Fold';
import { RoundedButton } from '../RoundedButton';

interface Props {
  text?: string | undefined;
  buttonText?: string;
  onTap?: () => void;
  showImage?: boolean;
  imageWidth?: number;
  /** The height of the area in whose middle it stands. */
  height?: number;
  /** Fills what its parent, or the list around it, has to spare. Under a header that folds away it stands where it is seen. */
  fill?: boolean;
}

/** Says that there is nothing to show, and may offer a way on. */
export const EmptyView = ({ text = '暂无数据', buttonText, onTap, fill, height, ...image }: Props) => {
  const { showImage = true, imageWidth = 160 } = image;
  const fold = useContext(FoldContext);
  return (
    <div
      className={`flex flex-col items-center px-16 ${fill ? 'h-full min-h-200 grow justify-center-safe' : 'justify-center'}`}
      style={{ height, paddingBottom: fill && fold ? fold.height : undefined }}
    >
      {showImage && (
        <AssetImage name="match_no_data.png" width={imageWidth} height={imageWidth * 0.725} className="mb-10" />
      )}
      <p className="text-center text-14 text-sub">{text}</p>
      {buttonText && onTap && (
        <RoundedButton className="mt-14 rounded-6 border-[0.5px] border-brand px-16 py-5 text-14" onTap={onTap}>
          {buttonText}
        </RoundedButton>
      )}
    </div>
  );
};
