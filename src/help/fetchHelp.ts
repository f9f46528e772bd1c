import { Failure } from '../core/Failure';
import type { How } from '../core/Load';
import { resourceList } from '../resources/resourceList';
import { HelpApi } from './HelpApi';
import type { HelpQuestionEntity } from './HelpQuestionEntity';
import type { QuestionTypeEntity } from './QuestionTypeEntity';

interface HelpSection {
  type: QuestionTypeEntity;
  questions: readonly HelpQuestionEntity[];
}

/** All questions by their categories, once the entries above them are there, too: nothing moves down later. */
export async function fetchHelp(how: How): Promise<readonly HelpSection[] | Failure> {
  await resourceList('app_help').look();
  const types = await HelpApi.getQuestionType(how);
  if (types instanceof Failure) return types;
  const sections: HelpSection[] = [];
  for (const type of types) {
    const questions = await HelpApi.getQuestions(type.id ?? 0, how);
    if (questions instanceof Failure) return questions;
    sections.push({ type, questions });
  }
  return sections;
}
