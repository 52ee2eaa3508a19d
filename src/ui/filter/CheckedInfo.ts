/** A choice in a list of two levels; -1 stands for none. */
export class CheckedInfo {
  constructor(
    readonly leftIndex = -1,
    readonly rightIndex = -1,
  ) {}

  isCheck(left: number, right: number): boolean {
    return left === this.leftIndex && right === this.rightIndex;
  }
}
