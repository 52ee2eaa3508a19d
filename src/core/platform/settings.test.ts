// Runs the settings script on a changed environment: BASE_URL gains a final "/",
// SITE_DIRECTORY_URL has one and stays as given.
test("the address of a server gets the slash that it lacks", () => {
  const given = {
    BASE_URL: "https://api.school.test",
    SITE_DIRECTORY_URL: "https://schools.test/all/",
  };
  Object.assign(process.env, given);
  expect(jest.requireActual("../../../script/settings.ts").settings).toMatchObject({
    ...given,
    BASE_URL: "https://api.school.test/",
  });
});
