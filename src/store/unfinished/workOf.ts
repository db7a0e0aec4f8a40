/** Which of several records of the same kind a form is for. */
export type About = string | number | undefined;

/** The subject of what is typed into a form. */
export const workOf = ({ name }: { name: string }, about: About = '') => `${name}/${about}`;
