/*
 * Tests the card exchange in the rendered app, from the list to the form and back, against the
 * school that openAsLearner returns. A test opens the form, types a card and presses the button,
 * then checks the screen on show, the toast or the requests that the school has received. Replies
 * that are to fail or come late are set up with school.answer before the press whose request they
 * are meant for.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { overlays } from "../../core/dialogs/overlays";
import { has, openAsLearner, press, shown, wait } from "../../shell/testApp";

const EXCHANGE = "api/app/checkout/studyCard";

/**
 * Replaces what both fields hold, so a second call stands for typing another card over the first.
 */
async function type(number: string, password: string) {
  await fireEvent.changeText(screen.getByLabelText("卡号"), number);
  await fireEvent.changeText(screen.getByLabelText("密码"), password);
}

/**
 * Goes through the list, so that a finished exchange has that screen to return to.
 */
async function openForm() {
  const school = await openAsLearner("studyCardList");
  await press("学习卡兑换");
  return school;
}

test("a card brings its course without asking for an address", async () => {
  const school = await openForm();
  await type("HY20260001", "heyu1111");
  await press("立即兑换");
  expect([shown(), has("商品内容：经济法基础·考点串讲")]).toEqual(["studyCardList", true]);
  const [used] = await school.requests("POST", "/api/app/checkout/studyCard");
  expect(used?.body).toEqual({ card_number: "HY20260001", card_pwd: "heyu1111" });
});

test("a card whose exchange gets no answer shows among the used ones", async () => {
  const school = await openForm();
  await type("HY20260001", "heyu1111");
  // With `acts` the school carries out the exchange although its reply is a 502. The app has to
  // find the card among the used ones and report success.
  await school.answer({ path: EXCHANGE, acts: true, status: 502, text: "" });
  await press("立即兑换");
  expect([shown(), has("商品内容：经济法基础·考点串讲")]).toEqual(["studyCardList", true]);
  expect(overlays.toast?.text).toBe("兑换成功");
});

test("a card that was exchanged without an answer isn't called used at the next press", async () => {
  const school = await openForm();
  await type("HY20260001", "heyu1111");
  const lost = { status: 502, text: "" };
  await school.answer({ path: EXCHANGE, acts: true, ...lost });
  // Two replies of this path are lost as well, so the first press can't confirm the exchange and
  // the form stays open.
  await school.answer({ path: "api/app/myStudy", times: 2, ...lost });
  await press("立即兑换");
  expect(shown()).toBe("studyCardExchange");
  await press("立即兑换");
  expect([shown(), overlays.toast?.text]).toEqual(["studyCardList", "兑换成功"]);
  // One POST for two presses: the second press has to notice that the exchange was made, as
  // sending it again would meet a card that is already used.
  expect(await school.requests("POST", `/${EXCHANGE}`)).toHaveLength(1);
});

test("after an exchange that didn't reach the school the card needn't be typed again", async () => {
  const school = await openForm();
  await type("HY20260001", "heyu1111");
  // Without `acts` nothing has been exchanged, so the second press has to send the card again, out
  // of the fields as they stand.
  await school.answer({ path: EXCHANGE, status: 502, text: "" });
  await press("立即兑换");
  expect([shown(), overlays.toast?.text]).toEqual([
    "studyCardExchange",
    "暂时没有收到回复，操作可能已经成功，请先查看结果再重试",
  ]);
  await press("立即兑换");
  expect([shown(), overlays.toast?.text]).toEqual(["studyCardList", "兑换成功"]);
});

test("the card that the school has checked is used, whatever is typed meanwhile", async () => {
  const school = await openForm();
  await type("HY20260001", "heyu1111");
  // Holds back the check of the first card for three seconds, in which the fields get another one.
  // The exchange must still send the pair that was checked.
  await school.answer({ path: "/api/app/check/course/HY20260001/heyu1111", delay: 3000 });
  await press("立即兑换");
  await type("HY20260002", "heyu2222");
  await wait(3000);
  const [used] = await school.requests("POST", "/api/app/checkout/studyCard");
  expect(used?.body).toEqual({ card_number: "HY20260001", card_pwd: "heyu1111" });
});

test("an address that was chosen for one card isn't sent with the next one", async () => {
  const school = await openForm();
  await type("HY20260002", "heyu2222");
  await press("立即兑换");
  await fireEvent.press(screen.getByLabelText("选择收货地址"));
  await wait(1200);
  await fireEvent.press(screen.getByLabelText(/^选择 林妈妈/));
  await wait(1200);
  expect(has("林妈妈")).toBe(true);
  // Leaves the first card after its address was chosen, which is the state that must not carry
  // over to the next card.
  await press("取消");
  await type("HY20260001", "heyu1111");
  await press("立即兑换");
  const [used] = await school.requests("POST", "/api/app/checkout/studyCard");
  // This card brings a course, so the key has to be absent from the body altogether.
  expect(used?.body).not.toHaveProperty("address_id");
});

// The third row has a slash, a question mark and a space in it. The check puts number and password
// into its path, so these must reach the school as a wrong card and not as a different path.
test.each([
  ["", "heyu1111", "请输入学习卡号"],
  ["HY20260001", "", "请输入学习卡密码"],
  ["HY/2026?1", "a b/c", "卡号或密码不正确，请核对后重新输入"],
  ["HY20260004", "heyu4444", "这张学习卡已被使用"],
  ["HY20260005", "heyu5555", "这张学习卡已过期"],
])("the card %j with the password %j stays in the form: %s", async (number, password, reason) => {
  await openForm();
  await type(number, password);
  await press("立即兑换");
  expect([shown(), overlays.toast?.text]).toEqual(["studyCardExchange", reason]);
  expect(screen.getByLabelText("卡号").props.value).toBe(number);
});
