import { observer } from "mobx-react-lite";
import { useState } from "react";
import { View } from "react-native";
import { isRecord, plainToClass } from "../../core/beans";
import { showToast } from "../../core/dialogs/dialogs";
import { NativeAction } from "../../core/host/NativeAction";
import { globalRouter } from "../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../core/style/colors";
import { formColumn } from "../../core/style/column";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { itn } from "../../core/text/dictionary";
import type { CampusBean } from "../../school/campus/CampusStore";
import { globalStore } from "../../school/globalStore";
import { InputCheckHelper } from "../../school/login/InputCheckHelper";
import { BindMobileBean, LoginApi } from "../../school/login/LoginApi";
import { Button } from "../../ui/kit/Button";
import { Chip } from "../../ui/kit/Chip";
import { Text } from "../../ui/kit/Text";
import { useErrand } from "../../ui/kit/useErrand";
import { SloganWrapper } from "../../ui/page/SloganWrapper";
import { LoadedCampuses } from "./LoadedCampuses";

const isSchool = ({ type }: CampusBean) => type === "school";

interface Props {
  /** What the page that binds a number still has to send. Without it the learner comes from the login page. */
  bindBean?: unknown;
}

/** A new learner chooses a campus. Then the sign-in goes on, which had to wait for that. */
export function RegisterCampus({ bindBean }: Props) {
  return (
    <LoadedCampuses>
      {(campuses) => <Choice campuses={campuses.filter(isSchool)} bindBean={bindBean} />}
    </LoadedCampuses>
  );
}

interface ChoiceProps extends Props {
  campuses: readonly CampusBean[];
}

const Choice = observer(function Choice({ campuses, bindBean }: ChoiceProps) {
  const { campusStore, loginStore } = globalStore;
  // After a mistyped SMS code the learner comes here once more, and has chosen already.
  const current = campuses.find(({ id }) => id === campusStore.getSchoolId());
  const [selectSchool, setSelectSchool] = useState(current ?? campuses[0]);

  const confirm = useErrand(async (here) => {
    if (!selectSchool) return showToast("请选择你要注册的校区");
    // From now on every request names this campus, the registration first.
    campusStore.setCurrentSchool(selectSchool);
    // From a link `bindBean` comes as a text. A link mustn't bind a number to anybody's account.
    if (!isRecord(bindBean)) {
      // The login page has kept what the learner typed there, unless the browser has loaded this page anew.
      globalRouter.goBack();
      if (!InputCheckHelper.isMobileAndSmsCodePass(loginStore.mobile, loginStore.smsCode)) return;
      NativeAction.showLoadingDialog();
      return loginStore.loginRequest();
    }
    return loginStore.signInWith(
      LoginApi.bindMobile(plainToClass(BindMobileBean, bindBean)).then(async (reply) => {
        await here(() => globalRouter.goneBack());
        return reply;
      }),
    );
  });

  const isChosen = Boolean(selectSchool || campusStore.registerCurrentSchool.school);
  return (
    <>
      <SloganWrapper style={styles.page} isNeedSlogan>
        <View style={formColumn}>
          <Text style={styles.tip}>请选择你所要选择的考试方向</Text>
          <View style={styles.chips} role="radiogroup" aria-label="选择校区">
            {campuses.map((campus) => (
              <Chip
                key={campus.id}
                text={campus.school}
                isChosen={campus.id === selectSchool?.id}
                onPress={() => setSelectSchool(campus)}
              />
            ))}
          </View>
        </View>
      </SloganWrapper>
      <View style={styles.footer}>
        <Text style={styles.hint}>
          {isChosen ? (
            <>
              您当前选择成为
              <Text style={styles.chosenText}>{selectSchool?.school ?? "   _   "}</Text>
              的学员，确定后不可更改
            </>
          ) : (
            "请选择校区"
          )}
        </Text>
        <Button
          type="primary"
          disabled={!isChosen}
          style={[styles.button, !isChosen && globalStyles.faded]}
          onPress={confirm}
        >
          {itn("confirm")}
        </Button>
      </View>
    </>
  );
});

const styles = ScaledStyleSheet.create({
  page: { backgroundColor: "#fff" },
  tip: {
    marginTop: 24,
    marginHorizontal: 15,
    fontSize: 18,
    fontWeight: "600",
    color: globalColors.titleColor,
  },
  chips: {
    flexDirection: "row",
    flexWrap: "wrap",
    gap: 12,
    marginVertical: 20,
    marginHorizontal: 15,
  },
  chosenText: { fontWeight: "bold", color: globalColors.mainColor },
  footer: {
    padding: 15,
    backgroundColor: "#fff",
    boxShadow: "0 -4px 10px rgba(0, 0, 0, 0.05)",
  },
  hint: { marginBottom: 12, textAlign: "center", fontSize: 13, color: globalColors.supportColor },
  button: { ...formColumn, height: 44, borderRadius: 22 },
});
