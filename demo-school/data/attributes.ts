/** Attributes by which courses, teachers, questions and classes are filtered. */
export interface Attribute {
  id: number;
  attr: string;
  value: { id: number; name: string }[];
  /** 2 courses, 3 teachers, 4 questions, 5 classes. */
  modules: number[];
}

/** Choices with ids from `base` on; their names are separated by spaces. */
export const choices = (base: number, names: string) =>
  names.split(" ").map((name, index) => ({ id: base + index, name }));

export function attributeData() {
  const attributes: Record<string, Attribute> = {
    1: {
      id: 1,
      attr: "学习方向",
      value: choices(11, "财会 教师资格 公考 考研 建造工程 职业技能 健康生活"),
      modules: [2, 3, 4, 5],
    },
    2: { id: 2, attr: "学习阶段", value: choices(21, "零基础 进阶 冲刺"), modules: [2, 5] },
    3: { id: 3, attr: "题目来源", value: choices(31, "历年真题 名师原创"), modules: [4] },
  };
  return { attributes };
}
