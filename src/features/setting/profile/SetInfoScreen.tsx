/*
 * Lets the learner type one value of the profile and goes back once it is saved. The route's `id`
 * decides what is edited: none means the nickname, any other is looked up among the school's
 * attributes, whose kind picks the fields from `FIELDS`. The fields keep a draft in their own
 * state and hand it to the shared `ProfileStore` only on saving, through the `Frame` around them.
 */
import { type ComponentType, type ReactNode, useState } from "react";
import { readId } from "../../../core/beans";
import { globalRouter } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { globalColors } from "../../../core/style/colors";
import { formColumn } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { readIdNumber } from "../../../core/text/typedNumber";
import type { AttrBean } from "../../../school/common/UserInfoBean";
import { AttrValTypeEnum as Kind } from "../../../school/common/userAttributes";
import { AreaRow } from "../../../ui/form/AreaRow";
import { LongText } from "../../../ui/form/LongText";
import { Form } from "../../../ui/kit/Form";
import type { InputProps } from "../../../ui/kit/readTyped";
import { TextInput } from "../../../ui/kit/Text";
import { useErrand } from "../../../ui/kit/useErrand";
import { FooterButton } from "../../../ui/page/FooterButton";
import { TitledPage } from "../../../ui/page/TitledPage";
import { EmptyStateView } from "../../../ui/states/EmptyStateView";
import { LoadedView } from "../../../ui/states/LoadedView";
import type { UserAttributeBean } from "../SettingApi";
import { areaName } from "./attributes";
import { areaFields, ProfileStore } from "./ProfileStore";

/** What the learner types into the profile: the nickname, or an attribute of the school's own. */
export default function SetInfoScreen(props: ScreenProps<"setInfo">) {
  const { id } = globalRouter.getParams(props);
  return (
    <TitledPage isBottomSafe>
      <LoadedView load={() => ProfileStore.open(Boolean(id))} isForm>
        {(store) => {
          if (!id) return <Nickname store={store} />;
          const attribute = store.attributes.find((one) => one.id === readId(id));
          const Fields = attribute && FIELDS[attribute.type];
          // Empty both for an id that the school doesn't list and for a kind that has no entry in
          // `FIELDS`, such as a choice.
          return Fields ? <Fields store={store} attribute={attribute} /> : <EmptyStateView />;
        }}
      </LoadedView>
    </TitledPage>
  );
}

interface FrameProps {
  /** If it rejects, the page stays open with what was typed. */
  onSave: () => Promise<void>;
  children: ReactNode;
}

/**
 * The form's own submit and the footer button run the same errand, so both ways of saving behave
 * alike.
 */
function Frame({ onSave, children }: FrameProps) {
  const save = useErrand(async (here) => {
    // The store shows the change at once, but this promise settles only when earlier changes are
    // through and the school has answered. Going back before that would lose the draft of a
    // refused change.
    await onSave();
    here(() => globalRouter.goBack());
  });
  return (
    <>
      <Form onSubmit={save} style={styles.page} contentContainerStyle={[formColumn, styles.form]}>
        {children}
      </Form>
      <FooterButton title="保存" onSubmit={save} />
    </>
  );
}

function Nickname({ store }: { store: ProfileStore }) {
  // The store is read for the first render only, so later changes in it don't replace what is
  // being typed.
  const [nickname, setNickname] = useState(store.user.nickname);
  return (
    <Frame onSave={() => store.saveNickname(nickname)}>
      <Line label="昵称" value={nickname} onChangeText={setNickname} />
    </Frame>
  );
}

interface ValueProps {
  store: ProfileStore;
  attribute: UserAttributeBean;
}

/**
 * Holds for the attributes typed in `Words`; the nickname and the details of an address aren't
 * limited by it.
 */
const LONGEST = 300;

/**
 * Serves three kinds: a multi-line text gets the large field, a single line and an ID number share
 * `Line`, and just the ID number is read through `readIdNumber`. Only `attr_val` is handed over,
 * and `saveValue` lays it over the stored value.
 */
function Words({ store, attribute }: ValueProps) {
  const { type, attr } = attribute;
  const [text, setText] = useState(() => store.storedValue(attribute).attr_val);
  return (
    <Frame onSave={() => store.saveValue(attribute, { attr_val: text })}>
      {type === Kind.MULTILINETEXT ? (
        <LongText
          label={attr}
          placeholder={`请输入${attr}`}
          maxLength={LONGEST}
          value={text}
          onChange={setText}
          style={styles.lines}
        />
      ) : (
        <Line
          label={attr}
          maxLength={LONGEST}
          read={type === Kind.ID ? readIdNumber : undefined}
          value={text}
          onChangeText={setText}
        />
      )}
    </Frame>
  );
}

/**
 * Area and details are two parts of one value, so they are edited in one draft and saved in a
 * single request. A newly chosen area has its full name in `province_name` and empty names for
 * city and district, so `areaName` still shows it just once.
 */
function Address({ store, attribute }: ValueProps) {
  const [value, setValue] = useState(() => store.storedValue(attribute));
  // The spread makes a plain object, no longer an `AttrBean`. That does no harm, as `saveValue`
  // copies the fields onto a real one, which the store needs to tell an attribute from a field of
  // the user.
  const edit = (fields: Partial<AttrBean>) => setValue({ ...value, ...fields });
  return (
    <Frame onSave={() => store.saveValue(attribute, value)}>
      <AreaRow
        title="地址"
        area={value}
        value={areaName(value)}
        isShowSplitLine={false}
        style={styles.area}
        onChange={(area) => edit(areaFields(area))}
      />
      <LongText
        label="地址详情"
        placeholder="请输入地址详情"
        value={value.address}
        onChange={(address) => edit({ address })}
        style={styles.detail}
      />
    </Frame>
  );
}

/** The kinds that are typed on this page. All others are chosen in their row of the profile. */
const FIELDS: Record<number, ComponentType<ValueProps> | undefined> = {
  [Kind.SINGLELINETEXT]: Words,
  [Kind.MULTILINETEXT]: Words,
  [Kind.ID]: Words,
  [Kind.ADDRESS]: Address,
};

/**
 * The label is both the accessible name and part of the placeholder: "昵称" gives "请输入昵称".
 */
const Line = ({ label, ...input }: InputProps & { label: string }) => (
  <TextInput {...input} aria-label={label} placeholder={`请输入${label}`} style={styles.line} />
);

const styles = ScaledStyleSheet.create({
  page: { flex: 1, backgroundColor: "#fff" },
  form: { paddingHorizontal: 15 },
  line: {
    height: 44,
    padding: 0,
    borderBottomWidth: 1,
    borderBottomColor: globalColors.splitLine,
    fontSize: 15,
    color: globalColors.titleColor,
  },
  lines: { height: 145, paddingVertical: 12 },
  area: { paddingHorizontal: 0, borderBottomWidth: 1, borderBottomColor: globalColors.splitLine },
  detail: { height: 100, paddingVertical: 12 },
});
