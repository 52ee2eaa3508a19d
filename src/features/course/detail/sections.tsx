import type { ComponentProps } from "react";
import { Image, ScrollView } from "react-native";
import { image } from "../../../core/pictures/images";
import { isIOS } from "../../../core/platform/platform";
import { globalRouter } from "../../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { CommentType } from "../../../school/common/constants";
import type { TeamMemberBean } from "../../../school/course/offerBeans";
import { CommentList } from "../../../ui/comment/CommentList";
import RichText from "../../../ui/html/RichText";
import { Avatar } from "../../../ui/kit/Avatar";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import { TitleContainer } from "../../../ui/page/TitleContainer";

type Section = ComponentProps<typeof TitleContainer>;

export const CourseTeacherInfoView = ({ teachers }: { teachers: TeamMemberBean[] }) => (
  <TitleContainer title="教学团队" contentStyle={styles.wide}>
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.teachers}
    >
      {teachers.map(({ teacher_id, teacher_name, avatar }) => (
        <Touchable
          key={teacher_id}
          style={styles.teacher}
          onPress={() => globalRouter.push("teacherDetail", { id: teacher_id })}
        >
          <Avatar url={avatar} size={36} />
          <Text style={styles.name} numberOfLines={1}>
            {teacher_name}
          </Text>
          <Image source={image("module_common_ic_arrow_right")} style={styles.arrow} alt="" />
        </Touchable>
      ))}
    </ScrollView>
  </TitleContainer>
);

/** The fonts that the school's editor writes; iOS is given the first of them alone. */
const FONTS =
  "&quot;Helvetica Neue&quot;, Helvetica, &quot;PingFang SC&quot;, &quot;Hiragino Sans GB&quot;, &quot;Microsoft YaHei&quot;, 微软雅黑, Arial, sans-serif";

export const CourseRichTextDetail = ({ html, ...section }: Section & { html: string }) => (
  <TitleContainer title="课程介绍" {...section}>
    <RichText
      nodes={isIOS() ? html.replace(FONTS, "&quot;Helvetica Neue&quot") : html}
      loadTimeOut
      htmlBackgroundColor="#fff"
    />
  </TitleContainer>
);

type Comments = Pick<ComponentProps<typeof CommentList>, "onFetch">;

export const CourseCommentView = ({ onFetch, ...section }: Section & Comments) => (
  <TitleContainer
    title="课程评价"
    {...section}
    rootStyle={styles.last}
    contentStyle={styles.comments}
  >
    <CommentList type={CommentType.COURSE} onFetch={onFetch} />
  </TitleContainer>
);

const styles = ScaledStyleSheet.create({
  wide: { marginHorizontal: 0 },
  teachers: { gap: 16, paddingHorizontal: 15 },
  teacher: {
    ...globalStyles.rowItemCenter,
    maxWidth: 180,
    height: 56,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: globalColors.backgroundColor,
  },
  name: { flexShrink: 1, marginLeft: 8, fontSize: 14, color: globalColors.titleColor },
  arrow: { width: 5, height: 9.29, marginLeft: 10 },
  last: { paddingBottom: 0 },
  // The list has margins of its own.
  comments: { marginTop: 0, marginHorizontal: 0 },
});
