import { createContext, useContext, useMemo, type ReactNode } from 'react';
import type { Edge } from 'react-native-safe-area-context';

const Taken = createContext<readonly Edge[]>([]);

interface Props {
  edges: readonly Edge[];
  children: ReactNode;
}

/** Tells what lies inside that somebody keeps clear of notches and system bars at these edges already. */
export function TakenEdges({ edges, children }: Props) {
  const outer = useContext(Taken);
  const all = useMemo(() => [...outer, ...edges], [outer, edges]);
  return <Taken value={all}>{children}</Taken>;
}

/** Those of the edges that nobody further out has taken: what stands here touches them. */
export function useFreeEdges(edges: readonly Edge[]): Edge[] {
  const taken = useContext(Taken);
  return edges.filter((edge) => !taken.includes(edge));
}
