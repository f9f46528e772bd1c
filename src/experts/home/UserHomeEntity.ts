import { integer, listOf, record, text } from '../../core/record';
import { ExpertLeagueEntity } from './ExpertLeagueEntity';

/** An honour of a person: its text and the number of its look. */
export class UserTagEntity extends record({ cnt: integer, name: text, style: integer, type: integer }) {}

/** What the home page of a user or expert tells. Its switches count only when they are 1. */
export class UserHomeEntity extends record({
  background: text,
  expertId: text,
  userId: text,
  userLogo: text,
  userName: text,
  fansCnt: integer,
  focusCnt: integer,
  likeCnt: integer,
  introduction: text,
  isFocus: integer,
  isArticle: integer,
  isVideo: integer,
  isPost: integer,
  isFoot: integer,
  isBasket: integer,
  isIdea: integer,
  isPlanList: integer,
  leagueTop: listOf(ExpertLeagueEntity),
  tagItems: listOf(UserTagEntity),
  isIdeaOpen: integer,
  isIdeaExpert: integer,
  ideaContent: text,
}) {}
