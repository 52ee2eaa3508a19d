/** Whether learners may do what a board allows to these roles. Where there is no board, everybody may. */
export const mayAnswer = (roles: readonly string[] | undefined): boolean =>
  !roles || roles.includes("student");
