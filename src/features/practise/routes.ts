declare module "../../core/router/routes" {
  interface Routes {
    practise: AnyParams;
    practisePaper: AnyParams;
    practiseRank: AnyParams;
    practisePaperDetail: AnyParams;
    practisePaperInfo: AnyParams;
    practisePaperQuestion: AnyParams;
    practiseTestQuestion: AnyParams;
    practiseRandom: AnyParams;
    practiseMistake: AnyParams;
    practiseMistakeQuestion: AnyParams;
    practiseCollection: AnyParams;
    practiseCollectionQuestion: AnyParams;
    practiseRecord: AnyParams;
    practiseReport: AnyParams;
    practiseSpecial: AnyParams;
    practisePoint: AnyParams;
    practiseFreedom: AnyParams;
    practiseFreedomQuestion: AnyParams;
    practiseExamMine: AnyParams;
    practiseExamDetail: AnyParams;
    practiseExamReport: AnyParams;
    practiseExamRecord: AnyParams;
    PractiseScanCode: AnyParams;
    ExamScanCode: AnyParams;
    homeExamList: AnyParams;
    practiseEmpty: AnyParams;
    point: AnyParams;
  }
}

export {};
