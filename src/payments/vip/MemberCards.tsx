/*
 * Sorts the server's cards by their button value into four kinds and gives each kind its own
 * layout. The kinds come in a fixed order: benefits share one block, while each plan, discount and
 * right card gets a block of its own. A tap hands the card to the handler in use for that kind,
 * and buttonTextOf supplies the label.
 */
import { observer } from 'mobx-react-lite';
import { AvatarNameLabel } from '../../account/AvatarNameLabel';
import { Block } from '../../kit/Block';
import { NetworkImage } from '../../kit/NetworkImage';
import { RoundedButton } from '../../kit/RoundedButton';
import type { ResourceEntity } from '../../resources/ResourceEntity';
import type { Resources } from '../../resources/resourceList';
import { goldButton } from './goldButton';
import { buttonTextOf, use } from './memberCard';

const cardLook = 'mx-8 mb-8 p-12';

/** What membership brings, as the server tells it. */
export const MemberCards = ({ cards }: { cards: Resources }) => {
  // Filtering keeps the server's order within a kind. A card whose button matches none of the
  // kinds asked for below is not shown.
  const of = (kind: keyof typeof use) => cards.filter(({ button }) => button === kind);
  // Kept in a constant because its length decides whether the shared block and its heading appear.
  // The other kinds need no such check, as an empty list maps to no blocks.
  const benefits = of('benefit');
  return (
    <>
      {benefits.length > 0 && (
        <Block className={cardLook}>
          <h2 className="font-medium text-16">专属权益</h2>
          {benefits.map(card => (
            <Benefit key={card.id} card={card} />
          ))}
        </Block>
      )}
      {of('plan').map(card => (
        <Block
          key={card.id}
          className={`${cardLook} flex items-center gap-12 text-[#6a3313]`}
          backImg="vip_plan_back.png"
        >
          <Words card={card} />
          <DarkButton card={card} kind="plan" />
        </Block>
      ))}
      {of('discount').map(card => (
        <Block key={card.id} className={`${cardLook} flex flex-col items-center gap-8 text-center`}>
          <Words card={card} />
          {card.imgUrl && <NetworkImage src={card.imgUrl} className="aspect-[auto_25/8] h-auto w-full rounded-4" />}
          <DarkButton card={card} kind="discount" />
        </Block>
      ))}
      {of('right').map(card => (
        <Block key={card.id} className={`${cardLook} flex items-center gap-12`}>
          {card.imgUrl && <NetworkImage src={card.imgUrl} className="absolute inset-0 size-full" />}
          <Words card={card} />
          <DarkButton card={card} kind="right" />
        </Block>
      ))}
    </>
  );
};

/**
 * The relative position matters on the right cards: their image is absolutely positioned over the
 * whole block and would otherwise be painted over these words.
 */
const Words = ({ card }: { card: ResourceEntity }) => (
  <div className="relative min-w-0 flex-1">
    <h2 className="font-medium text-16">{card.title}</h2>
    <p className="mt-4 text-12 opacity-80">{card.content}</p>
  </div>
);

const Benefit = observer(({ card }: { card: ResourceEntity }) => (
  <div className="flex items-center justify-between gap-8 pt-12">
    <AvatarNameLabel logo={card.imgUrl} userId={null} name={card.title} subtitle={card.content} needJump={() => {}} />
    <RoundedButton className={`h-28 w-72 shrink-0 text-12 ${goldButton}`} onTap={() => use.benefit(card)}>
      {buttonTextOf(card)}
    </RoundedButton>
  </div>
));

/**
 * The kind picks the handler, so it must be the one the card was filtered by; a plan card passed
 * with another kind would run the wrong action.
 */
const DarkButton = observer(({ card, kind }: { card: ResourceEntity; kind: keyof typeof use }) => (
  <RoundedButton className="h-32 shrink-0 bg-[#3a2a20] px-16 text-13 text-[#fbe7ba]" onTap={() => void use[kind](card)}>
    {buttonTextOf(card)}
  </RoundedButton>
));
