import { act, screen } from "@testing-library/react-native";
import { globalStore } from "../../../school/globalStore";
import { openStores, signIn } from "../../../school/testStores";
import { openScreen, wait } from "../../../shell/testApp";

test("an exam's certificate shows also where the settings come later", async () => {
  const { school } = openStores();
  await school.answer({ path: "api/app/systemSet/available/oauthConfig", data: {} });
  await signIn(school);
  await openScreen("practiseExamReport", { id: 15102 });
  await wait(1000);
  expect(screen.queryByLabelText("证书")).toBeNull();
  await act(async () => globalStore.configStore.setOAutoConfig({ mpLogin: { mp_switch: 1 } }));
  await wait(1000);
  expect(screen.getByLabelText("证书")).toBeTruthy();
});
