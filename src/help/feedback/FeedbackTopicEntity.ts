import { integer, record, text } from '../../core/record';

/** What the user wants to write about. */
export class FeedbackTopicEntity extends record({
  /** The id and name of a category; a report bears its reason as the name. */
  id: integer,
  name: text,
  /** What is reported; null for other feedback. */
  reportInfo: text,
}) {}
