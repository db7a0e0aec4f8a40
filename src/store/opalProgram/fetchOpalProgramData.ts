import { OPAL_PROGRAM_FETCH } from '@/core/store/actionTypes';
import { defineRequest } from '@/core/request/defineRequest';

/** The page of the partner programme. */
export interface OpalProgram {
  title: string;
  desc: string;
  link: string;
  link_survey: string;
}

export const opalProgramPage = defineRequest<OpalProgram>(OPAL_PROGRAM_FETCH, {
  isWhole: (page) => typeof page === 'object',
});

export const fetchOpalProgramData = () => opalProgramPage({ endpoint: 'progress/opalProgram/' });
