/*
 * Checks that the submit event of a phone's text field doesn't reach the `onSubmit` of the form
 * around it.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { Form } from "./Form";
import { TextInput } from "./Text";

test("the return key of a phone sends no form, which may still be unfinished", async () => {
  const save = jest.fn();
  await render(
    <Form onSubmit={save}>
      <TextInput aria-label="真实姓名" />
    </Form>,
  );
  await fireEvent(screen.getByLabelText("真实姓名"), "submitEditing");
  expect(save).not.toHaveBeenCalled();
});
