import { integer, record, text } from '../core/record';

/** A category of questions, or of feedback. */
export class QuestionTypeEntity extends record({ id: integer, name: text, open: integer, sort: integer }) {}
