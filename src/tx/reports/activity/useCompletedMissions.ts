import { useEffect, useState } from 'react';
import { ErrorKind } from '../../../app/errors';
import { useAnswer } from '../../../app/graphql';
import { type CompletedMission, readMissions, stringToStrand, studentResults } from './completedMissions';

/** The pages so far. Give whoever calls it a key of student and strand: another list begins at its first page. */
export function useCompletedMissions(teacherId: string, classicUserId: string, strand: string) {
  const [page, setPage] = useState(1);
  const [pages, setPages] = useState<Record<number, CompletedMission[]>>({});
  const variables = { userId: teacherId, students: [classicUserId], page, strand: stringToStrand(strand) };
  const { data: answer } = useAnswer(studentResults, variables, {
    read: readMissions,
    errorKind: ErrorKind.TeacherError,
  });

  const isOfStrand = ({ mission }: CompletedMission) => strand === 'All' || mission.strand === strand;
  // biome-ignore lint/correctness/useExhaustiveDependencies: each answer belongs to the page that was asked for last
  useEffect(() => {
    if (!answer) return;
    setPages((before) => ({ ...before, [page]: answer }));
    // A page without a mission of the strand is nothing to show: the next one may have some.
    if (answer.length > 0 && !answer.some(isOfStrand)) setPage(page + 1);
  }, [answer]);

  // What the student completed meanwhile moves the others on: one may come twice.
  const missions = new Map(
    Object.values(pages)
      .flat()
      .map((mission) => [mission.id, mission]),
  );
  return {
    missions: [...missions.values()].filter(isOfStrand),
    isLoading: pages[page] === undefined,
    isAtEnd: pages[page]?.length === 0,
    showMore: () => setPage(page + 1),
  };
}
