import { OPAL_PROGRAM_FETCH } from '@/core/store/actionTypes';
import { or, record, text, type Content } from '@/core/answers/readers';
import { defineRequest, hasContent } from '@/core/request/defineRequest';

/** The page of the partner programme. */
const opalProgram = record({
  title: or(text, ''),
  desc: or(text, ''),
  link: or(text, ''),
  link_survey: or(text, ''),
});
export type OpalProgram = Content<typeof opalProgram>;

export const opalProgramPage = defineRequest(OPAL_PROGRAM_FETCH, opalProgram, { isWhole: hasContent });

export const fetchOpalProgramData = () => opalProgramPage({ endpoint: 'progress/opalProgram/' });
