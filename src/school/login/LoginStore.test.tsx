/*
 * Runs sign-ins from the filled-in form to the screen that the learner ends on, with the real
 * stores and router against a school held in memory. A test puts screens on the stack with `open`,
 * fills in the store, presses the button and then reads three things: the requests that the school
 * got, the account store and the current route. Dialogs are ports and the device is a test host,
 * so both can answer as a test needs. The clock is faked for every test, and the stores are opened
 * anew before each.
 */
import AsyncStorage from "@react-native-async-storage/async-storage";
import { NavigationContainer } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { act, render, waitFor } from "@testing-library/react-native";
import type { SchoolInMemory } from "../../../demo-school/inMemory.ts";
import { overlays } from "../../core/dialogs/overlays";
import { addEventListener } from "../../core/events/EventListenerHelper";
import type { TestHost } from "../../core/host/testHost";
import { deriveLinkPaths } from "../../core/router/linkPaths";
import { navigationRef } from "../../core/router/navigationRef";
import { ReadMapConst, readMapManager } from "../../core/router/ReadMapManager";
import { addRoutes, TabTable } from "../../core/router/routeTable";
import { StorageHelper } from "../../core/storage/StorageHelper";
import { globalStore } from "../globalStore";
import { TabWrapperBean } from "../main/mainVocabulary";
import { ports } from "../ports";
import { openStores } from "../testStores";
import { LoginApi } from "./LoginApi";
import { LoginEvent } from "./loginVocabulary";

const Stack = createStackNavigator();
/**
 * A nested stack plays the part of the tabs. `shown` gives the innermost route, so it reports
 * `index` or `person` where `home` is on top.
 */
const Tab = createStackNavigator();
const Screen = () => null;
const Home = () => (
  <Tab.Navigator screenOptions={{ headerShown: false, animation: "none" }}>
    <Tab.Screen name="index" component={Screen} />
    <Tab.Screen name="person" component={Screen} />
  </Tab.Navigator>
);
const SCREENS = [
  "courseDetail",
  "webView",
  "login",
  "campus",
  "collectUserInfo",
  "bindMobile",
] as const;
// The same names serve as routes of the app and as screens of the test navigator, so a return
// target that the router accepts can really be opened.
addRoutes(Object.fromEntries(SCREENS.map((name) => [name, { path: name, screen: Screen }])));
deriveLinkPaths([], "");

const home = { name: "home" };
const login = { name: "login" };

/** Opens the app with these screens on its stack. */
async function open(...routes: { name: string; params?: object }[]) {
  // The last of the routes is the one on show; those before it are what a step back leads to.
  await render(
    <NavigationContainer ref={navigationRef} initialState={{ routes }}>
      <Stack.Navigator screenOptions={{ headerShown: false, animation: "none" }}>
        <Stack.Screen name="home" component={Home} />
        {SCREENS.map((name) => (
          <Stack.Screen key={name} name={name} component={Screen} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
  );
}

const shown = () => navigationRef.getCurrentRoute();

let school: SchoolInMemory;
let host: TestHost;
let now = Date.now();

/** Leaves the school nothing to choose. */
const ONE_CAMPUS = { 2: null, 3: null, 4: null, 5: null, 6: null };

const loginRequests = async () =>
  (await school.requests("POST", "/api/app/login")).map(({ body }) => body);

/** Fills in the form of the SMS page. */
function fillIn(mobile: string, smsCode = "123456") {
  // `initLogin` comes first because the consent is given by a switch: it has to start from off for
  // one turn to mean yes.
  const store = globalStore.loginStore;
  store.initLogin();
  store.switchCheckProtocol();
  store.setMobile(mobile);
  store.setSmsCode(smsCode);
}

/** Presses the button, and waits until the school has answered and the next page stands. */
const pressLogin = () =>
  act(async () => {
    // The sign-in isn't awaited, since it may wait for a dialog. `settled` gives the moment to go
    // on, and `act` lets the navigator draw what has changed.
    void globalStore.loginStore.login();
    await school.settled();
  });

async function signInByCode(mobile: string, smsCode?: string) {
  fillIn(mobile, smsCode);
  await pressLogin();
}

beforeEach(async () => {
  // What follows a sign-in by a timer must not reach into the next test, nor must the router's guard.
  now += 5000;
  jest.useFakeTimers({ now });
  ({ host, school } = openStores());
  for (const path of ["index", "person"]) TabTable[path] = { path, screen: Screen };
  // Makes `index` and `person` the tabs of this school. It has to follow `openStores`, which sets
  // up the stores that it writes to.
  globalStore.mainStore.setNavList(
    Object.assign(new TabWrapperBean(), { index: [{ url: "Index" }, { url: "Person" }] }),
  );
  // By default the notice is confirmed at once, so that tests about other things pass through it.
  // Those about the notice put in their own.
  ports.showInitialPassword = jest.fn().mockResolvedValue(undefined);
  ports.showCouponSheet = jest.fn();
  // Codes are filed under number and type. The number ending in 1 is a known learner, the one
  // ending in 3 has details to fill in, and 13900000000 is new.
  await school.change({
    smsCodes: {
      "13800000001 login": { code: "123456" },
      "13800000003 login": { code: "123456" },
      "13900000000 login": { code: "123456" },
    },
  });
});

test("a password sign-in ends on the screen that asked for it", async () => {
  await open(home, { name: "courseDetail", params: { id: 7 } }, login);
  const store = globalStore.loginStore;
  store.initLogin();
  store.switchLoginPage();
  store.setMobile("13800000001");
  store.setPassWord("Abc-1234");

  await pressLogin();
  // Without the consent the press ends in the app: a toast appears and the school gets no request.
  expect(overlays.toast?.text).toBe("请同意并勾选《服务协议》和《隐私政策》");
  expect(await loginRequests()).toEqual([]);

  store.switchCheckProtocol();
  await pressLogin();

  // The enciphered password is checked just for not containing the plain one; the other fields
  // must match exactly.
  expect(await loginRequests()).toEqual([
    {
      type: 1,
      mobile: "13800000001",
      password: expect.not.stringContaining("Abc"),
      client: 1,
      device_id: "test-device",
      prefix_mobile: "086",
    },
  ]);
  expect(globalStore.accountStore.isLogin).toBe(true);
  // The screen beneath the form comes back with its own parameters, so it was returned to and not
  // opened afresh without them.
  expect(shown()).toMatchObject({ name: "courseDetail", params: { id: 7 } });
});

test("a new learner confirms the initial password before the sign-in counts", async () => {
  // With several campuses the choice of one would come before the notice.
  await school.change({ campuses: ONE_CAMPUS });
  await open(home, login);
  let confirm = () => {};
  // Keeps the resolver of the dialog's promise, so the test decides when the learner confirms.
  ports.showInitialPassword = jest.fn(
    () =>
      new Promise((resolve) => {
        confirm = resolve;
      }),
  );
  fillIn("13900000000");
  void globalStore.loginStore.login();
  // The sign-in now hangs on the notice. The account must not count as signed in at this point,
  // though the school has already answered.
  await waitFor(() => expect(ports.showInitialPassword).toHaveBeenCalled());
  expect(ports.showInitialPassword).toHaveBeenCalledWith("Hy-000000");
  expect(globalStore.accountStore.isLogin).toBe(false);

  await act(async () => {
    confirm();
    await school.settled();
  });
  expect(globalStore.accountStore.isLogin).toBe(true);
  const kept = JSON.stringify(await StorageHelper.get("login_info"));
  // Finding the number proves that the record was really stored. Without that, the check below for
  // a missing password would pass on an empty record, too.
  expect(kept).toContain("13900000000");
  const handedOver = String(host.callsOf("AppActionModule.saveInfo")[0]);
  // The initial password may be shown to the learner, but it must appear neither in the device's
  // storage nor in what the host is given.
  expect([kept, handedOver].join()).not.toContain("Hy-000000");
});

test("a new learner of a school with several campuses chooses one first, though the list has been lost", async () => {
  await open(home, login);
  await signInByCode("13900000000");
  expect(shown()).toMatchObject({ name: "campus", params: { source: "register" } });
  // The campus is chosen before anything is posted, so the school has no sign-in for this number
  // yet.
  expect(await loginRequests()).toEqual([]);
});

test("after a failed attempt the SMS page asks for a captcha, with an empty field for each picture", async () => {
  await open(home, login);
  const store = globalStore.loginStore;
  await signInByCode("13800000001", "000000");
  expect(overlays.toast?.text).toBe("验证码错误，请重新输入");
  expect(store.isShowCaptcha()).toBe(true);

  // The captcha field is still empty, so this press is stopped in the app and the count stays at
  // one.
  await pressLogin();
  expect(await loginRequests()).toHaveLength(1);

  store.setSmsCode("123456");
  // A wrong captcha costs a second request. The field is emptied afterwards, as the old text can't
  // belong to a new picture.
  store.setCaptchaText("9999");
  await pressLogin();
  expect(globalStore.accountStore.isLogin).toBe(false);
  expect(store.captchaText).toBe("");

  store.setCaptchaText("1234");
  await pressLogin();
  // Four presses make three requests: wrong code, wrong captcha and, at index 2, the right pair.
  // The key names the picture that the text was read from.
  expect((await loginRequests())[2]).toMatchObject({ captcha: "1234", key: expect.any(String) });
  expect(globalStore.accountStore.isLogin).toBe(true);
});

test("a server that answers with nonsense or not at all leaves a message and the form", async () => {
  await open(home, login);
  await school.answer({ path: "api/app/login", text: "<html>Bad gateway</html>", status: 502 });
  await signInByCode("13800000001");
  expect(overlays.toast?.text).toBe("请检查网络设置，或稍微再试");
  // A lost answer doesn't count as a failed attempt, so it brings no captcha.
  expect(globalStore.loginStore.isShowCaptcha()).toBe(false);
  // An answer without data signs nobody in, and the form keeps the number for another try.
  await school.answer({ path: "api/app/login", data: null });
  await pressLogin();
  expect(globalStore.accountStore.isLogin).toBe(false);
  expect(globalStore.loginStore.mobile).toBe("13800000001");
  expect(shown()?.name).toBe("login");
});

// A target may bring its parameters as JSON text or as an object. Where a target can't be used,
// the learner ends on `person`; text that can't be parsed rules out the whole target, not just its
// parameters.
test.each([
  ["its target", { returnName: "courseDetail", returnParams: '{"id":7}' }, "courseDetail"],
  ["a target without fields", { returnName: "courseDetail", returnParams: {} }, "courseDetail"],
  ["no readable parameters", { returnName: "courseDetail", returnParams: "{" }, "person"],
  ["a tab as its target", { returnName: "index", returnParams: {} }, "person"],
  ["the password screen as its target", { returnName: "passWord", returnParams: {} }, "person"],
])("a sign-in without a screen behind it and with %s", async (_, params, expected) => {
  const refreshed = jest.fn();
  const subscription = addEventListener(LoginEvent.LoginSuccess, refreshed);
  // `login` is the sole route, so there is nothing to go back to and the target in its parameters
  // decides.
  await open({ ...login, params });
  await signInByCode("13800000001");
  subscription.remove();
  expect(shown()?.name).toBe(expected);
  // Other screens reload on this event, so a second one would make them load twice.
  expect(refreshed).toHaveBeenCalledTimes(1);
});

test("a sign-in leads to a foreign site only where the learner was before", async () => {
  const page = { returnName: "webView", returnParams: '{"uri":"https://foreign.test"}' };
  await open({ ...login, params: page });
  await signInByCode("13800000001");
  // The address came with the route's parameters alone, which isn't enough for a site outside the
  // school.
  expect(shown()?.name).toBe("person");

  await act(async () => navigationRef.reset({ routes: [{ ...login, params: page }] }));
  // The same page, this time noted by the app itself as the one that the learner came from. That
  // note is what makes the difference, as the parameters are equal in both halves.
  readMapManager.set(ReadMapConst.LOGIN_RETRUN_PAGE, page);
  await act(async () => globalStore.loginStore.closeLogin());
  expect(shown()?.name).toBe("webView");
});

test("a sign-in hands over no more than a link may bring", async () => {
  // `source` is plain text and passes unchanged. `bindBean` is dropped, since an account to be
  // tied mustn't come from a link, and the object under `id` arrives as JSON text.
  const returnParams = { source: "register", bindBean: { openid: "stranger" }, id: { $: 1 } };
  await open({ ...login, params: { returnName: "campus", returnParams } });
  await signInByCode("13800000001");
  expect(shown()).toMatchObject({ name: "campus" });
  expect(shown()?.params).toEqual({ source: "register", id: '{"$":1}' });
});

test("a learner who went back while the notice was open stays there", async () => {
  await school.change({ campuses: ONE_CAMPUS });
  await open(home, { name: "courseDetail" }, login);
  ports.showInitialPassword = async () => {
    // The learner leaves while the sign-in waits for the notice. It still completes, but must not
    // go back a second time, which would end on `home`.
    navigationRef.goBack();
  };
  await signInByCode("13900000000");
  expect(globalStore.accountStore.isLogin).toBe(true);
  expect(shown()?.name).toBe("courseDetail");
});

test("a school that wants details gets them before the learner is signed in", async () => {
  const target = { returnName: "courseDetail", returnParams: '{"id":7}' };
  await open(home, { ...login, params: target });
  await signInByCode("13800000003");
  // The return target moves on to the details form, because the sign-in will end from there.
  expect(shown()).toMatchObject({ name: "collectUserInfo", params: target });
  expect(globalStore.accountStore.isLogin).toBe(false);

  // The reply waits in storage under `login_info` until the details are in. `isAfterCollect` then
  // lets the same reply through without sending the learner to the form again.
  const pending = await StorageHelper.get("login_info");
  await act(() => globalStore.loginStore.loginSuccessHandler(pending, { isAfterCollect: true }));
  expect(globalStore.accountStore.isLogin).toBe(true);
  expect(shown()?.name).toBe("courseDetail");
});

test("the details form closes when somebody signs in elsewhere", async () => {
  // Both screens are part of signing in, so closing the upper one alone would leave the learner on
  // `login`.
  await open(login, { name: "collectUserInfo" });
  await act(async () => globalStore.loginStore.leaveSignIn());
  expect(shown()?.name).toBe("person");
});

// The rows are functions so that the request starts inside the test, after its delay has been set.
// The second one passes a request that is already running to `signInWith`.
test.each([
  ["sign-in", () => globalStore.loginStore.login()],
  [
    "number for an outside account",
    () => globalStore.loginStore.signInWith(LoginApi.loginByCode("13800000001", "123456")),
  ],
])("a slow %s doesn't take the place of a newer sign-in in another tab", async (_, signIn) => {
  await open(home, login);
  const token = await school.openSession(2);
  await school.answer({ path: "api/app/login", delay: 3000 });
  fillIn("13800000001");
  await act(async () => {
    void signIn();
    await jest.advanceTimersByTimeAsync(1000);
    // Writes what another tab would have stored, one second into the three that the answer takes;
    // `follow` then takes that session over. The next 3000 ms carry the clock past the late
    // answer.
    await StorageHelper.save("login", { isLogin: true, isGuest: false, user_id: 2, token });
    void globalStore.accountStore.follow();
    await jest.advanceTimersByTimeAsync(3000);
  });
  // The request did go out, so learner 2 is still there because the late answer was dropped and
  // not because none was sent.
  expect(await loginRequests()).toHaveLength(1);
  expect(globalStore.accountStore.user_id).toBe(2);
});

test.each([
  ["", false],
  [", and the host forgets them where the device keeps nothing", true],
])("a learner who has gone back meanwhile is asked for no details%s", async (_, isFull) => {
  // Each write to the device's storage fails here, so the sign-in can't rely on a stored record to
  // be undone.
  if (isFull) jest.spyOn(AsyncStorage, "setItem").mockRejectedValue(new Error("full"));
  await open(home, { name: "courseDetail" }, login);
  const store = globalStore.loginStore;
  fillIn("13800000003");
  store.setPassWord("Abc-1234");
  store.switchLoginPage();
  // The consent given in `fillIn` doesn't carry over to the password page, so it is given again
  // after the switch.
  store.switchCheckProtocol();
  await act(async () => {
    void store.login();
    // The learner leaves before the school has answered, so the answer arrives with no form to go
    // on from.
    navigationRef.goBack();
    await school.settled();
  });
  expect(await loginRequests()).toHaveLength(1);
  expect(shown()?.name).toBe("courseDetail");
  // The host was given the account during the sign-in, so it has to be told once to forget it when
  // the sign-in is abandoned.
  expect(host.callsOf("AppActionModule.logout")).toHaveLength(1);
});

test("a school that insists on WeChat gets the account tied to the number", async () => {
  await open(home, login);
  await school.change({ config: { common_setting: { is_force_bind_wx: 1 } } });
  // The host spells it `openId`, while the request below carries `openid`; the sign-in has to
  // translate between them.
  host.answers["AppActionModule.authorLogin"] = async () => ({
    access_token: "t",
    unionid: "u",
    openId: "o",
  });
  await signInByCode("13800000001");
  expect(host.callsOf("AppActionModule.authorLogin")).toEqual([[0]]);
  // Index 0 is the sign-in by code. This second request brings the outside account together with
  // the number, which is how the school ties the two.
  expect((await loginRequests())[1]).toMatchObject({
    type: 4,
    openid: "o",
    unionid: "u",
    access_token: "t",
    mobile: "13800000001",
  });
  expect(globalStore.accountStore.isLogin).toBe(true);
});

test("coupons for the learner open their sheets, those to claim a little later", async () => {
  await open(home, login);
  await school.answer({ path: "api/app/newUserCoupon", data: [{ id: 1 }] });
  await school.answer({ path: "api/app/loginCoupon", data: [{ id: 2 }] });
  await signInByCode("13800000001");
  // Jest adds later calls to this same array, so it can be read again after the clock has moved
  // on.
  const sheets = jest.mocked(ports.showCouponSheet).mock.calls;
  await waitFor(() => expect(sheets).toEqual([[1, [expect.objectContaining({ id: 1 })], false]]));
  // The sheet with coupons to claim waits for a timer, so it appears after the clock has been
  // moved and not on top of the first.
  await act(async () => jest.advanceTimersByTime(250));
  await waitFor(() => expect(sheets[1]).toEqual([2, [expect.objectContaining({ id: 2 })], true]));
});
