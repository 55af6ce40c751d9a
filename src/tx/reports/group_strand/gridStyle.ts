import { block } from '../../../core_styles/style';
import { BARS_HEIGHT, colours, HALF_A_SCREEN, UPRIGHT } from '../../theme';

const dotted = `1px dotted ${colours.borderBlue}`;

/**
 * One class on a category shows or hides how its missions were given: hundreds of cells change their looks without being
 * drawn anew. A tablet held sideways is narrower, and so are its columns: nothing ever scrolls sideways.
 * On paper the names stand on each sheet, and rows bring their frame along: Firefox would begin an empty one at the foot.
 */
export const gridStyle = block(
  'MissionCategory',
  () => `
  .StrandGrid { --mission: 300px; --student: 41px; font-weight: 400; }
  @media (max-width: 1279px) { .StrandGrid { --mission: 198px; --student: 34px; } }
  ${UPRIGHT} { .StrandGrid { --mission: 176px; --student: 25px; } }
  .StrandGrid, .StrandGrid thead, .StrandGrid tbody { display: block; }
  .StrandGrid tr { display: flex; }
  .StrandGrid th, .StrandGrid td { flex: none; width: var(--student); padding: 0; border-right: ${dotted};
    font-weight: inherit; text-align: left; }

  .StrandGrid-students { position: sticky; z-index: 1; top: ${BARS_HEIGHT}px; padding: 16px 0 8px 1px;
    background: white; }
  .StrandGrid-students th { height: 120px; }
  .StrandGrid-students a { display: block; width: 100%; height: 100%; padding: 4px 0; overflow: hidden; rotate: 180deg;
    line-height: calc(var(--student) - 1px); text-overflow: ellipsis; white-space: nowrap; writing-mode: vertical-rl; }
  .StrandGrid .StrandGrid-total, .MissionCategory th { flex-shrink: 1; min-width: 0; }
  .StrandGrid .StrandGrid-total { display: flex; flex-direction: column; align-items: center; justify-content: flex-end;
    width: var(--mission); color: ${colours.blackFont}; }
  .StrandGrid-total > div { margin-top: 4px; }
  .StrandGrid-total li > .MuiPaginationItem-root { min-width: 28px; margin: 0; padding: 0; }
  ${UPRIGHT} { .StrandGrid-total li > .MuiPaginationItem-root { min-width: 22px; } }

  .MissionCategory { margin-bottom: 16px; content-visibility: auto; contain-intrinsic-height: auto var(--height); }
  .MissionCategory tr:hover { background: #f5fbfd; }
  .MissionCategory th, .MissionCategory td { height: 51px; border-bottom: ${dotted}; }
  .MissionCategory tr:last-child > * { border-bottom: 0; }
  .MissionCategory th { display: flex; align-items: center; width: var(--mission); padding: 0 16px; line-height: 1.3; }
  .MissionCategory .MissionCategory-title { background: none; }
  .MissionCategory .MissionCategory-title th { flex: 1; gap: 16px; border-right: 0; }
  .MissionCategory-title h3 { margin: 0; }
  .MissionCategory a { scroll-margin-top: ${BARS_HEIGHT + 150}px; }

  .StrandGrid .MissionCategory-cell { display: flex; flex-direction: column; align-items: center;
    justify-content: center; }
  .MissionCategory-statusIcon { flex: none; width: 24px; height: 24px;
    transition: margin 0.25s, width 0.15s, height 0.15s; }
  .StrandGrid .MissionCategory-assignmentIcon { flex: none; width: 0; height: 0; fill: ${colours.blue};
    visibility: hidden; transition: width 0.15s, height 0.15s; }
  .MissionCategory--showAssignment .MissionCategory-cell { justify-content: flex-start; padding-top: 4px; }
  .MissionCategory--showAssignment .MissionCategory-statusIcon { width: 16px; height: 16px;
    margin: 0 0 4px calc(var(--student) - 23px); }
  .StrandGrid .MissionCategory--showAssignment .MissionCategory-assignmentIcon { width: 28px; height: 23.17px;
    visibility: visible; }
  ${UPRIGHT} { .StrandGrid .MissionCategory--showAssignment .MissionCategory-assignmentIcon { width: 24px; } }

  ${HALF_A_SCREEN} {
    .StrandGrid { --student: 21px; }
    .MissionCategory th { padding: 0 8px; }
    .MissionCategory-statusIcon { width: 18px; height: 18px; }
    .StrandGrid .MissionCategory--showAssignment .MissionCategory-assignmentIcon { width: 20px; }
  }
  @media print and (min-width: 901px) { .StrandGrid { --mission: 198px; --student: 34px; } }
  @media print {
    .StrandGrid { display: table; }
    .StrandGrid thead { display: table-header-group; }
    .StrandGrid .MissionCategory { border: 0; content-visibility: visible; }
    .MissionCategory tr { border: solid ${colours.borderBlue}; border-width: 0 1px; }
    .MissionCategory tr:first-child { border-top-width: 1px; border-radius: 0.86rem 0.86rem 0 0; }
    .MissionCategory tr:last-child { border-bottom-width: 1px; border-radius: 0 0 0.86rem 0.86rem; }
  }`,
);
